using System.Reflection;
using VantorGames.Engine.Scene;
using Xunit.v3;

namespace VantorGames.Tests;

/// <summary>A test that fails tells what was logged last. Of the others nothing is printed.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
internal sealed class LastLinesAttribute : BeforeAfterTestAttribute
{
    private const int Most = 50;

    private readonly Queue<string> _lines = new();

    public override void Before(MethodInfo methodUnderTest, IXunitTest test)
    {
        _lines.Clear();
        Console.SetError(TextWriter.Null);
        Log.Written += Note;
    }

    public override void After(MethodInfo methodUnderTest, IXunitTest test)
    {
        Log.Written -= Note;
        if (TestContext.Current.TestState?.Result != TestResult.Failed) return;
        lock (_lines) TestContext.Current.TestOutputHelper?.WriteLine(string.Join(Environment.NewLine, _lines));
    }

    /// <summary>What paints or saves beside the game logs too.</summary>
    private void Note(LogLevel level, string line)
    {
        lock (_lines)
        {
            _lines.Enqueue($"{level}: {line}");
            if (_lines.Count > Most) _lines.Dequeue();
        }
    }
}
