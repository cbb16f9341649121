/*
 * Warns at build time when code names a text that the English files lack, or gives a text fewer
 * values than it has places. When a compilation starts, the .txt files handed to the analyzer are
 * read into a dictionary, and a Search over it is registered for arguments, assignments, variables
 * and returns. Each of these handlers first looks at the name of the target, and passes the value
 * on to Check if that name marks a text ID. Check follows the value down to its constants and
 * reports those that are not there.
 */
using System.Collections.Generic;
using System.Collections.Immutable;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

/// <summary>
/// The build knows which texts the code asks for: whatever goes into a parameter, property or variable that is called a text ID, or comes out of a
/// method that is. Each must be there in English, and where the code gives a text its values, there must be one for each place.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class TextIds : DiagnosticAnalyzer
{
    private static readonly DiagnosticDescriptor Missing = Rule("TEXT001", "The text \"{0}\" is not in texts/en");
    private static readonly DiagnosticDescriptor Unfilled = Rule("TEXT002", "The text \"{0}\" has a place %{1}, and the code gives it {2} values");
    /// <summary>
    /// Only the end of a name counts, in any case: "titleTextID" and "textIds" match,
    /// "textIdentifier" does not.
    /// </summary>
    private static readonly Regex Place = new(@"%(\d+)"), Name = new("textIDs?$", RegexOptions.IgnoreCase);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics { get; } = [Missing, Unfilled];

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        // The handlers may run at the same time. They share the dictionary, which must therefore
        // not change once Search has it.
        context.EnableConcurrentExecution();
        context.RegisterCompilationStartAction(start =>
        {
            var texts = Read(start.Options.AdditionalFiles);
            // Without any text files each id would seem to be missing, so nothing is registered
            // then.
            if (texts.Count > 0) new Search(texts).Register(start);
        });
    }

    /// <summary>Texts are written "id = text"; further lines begin with a space.</summary>
    private static Dictionary<string, string> Read(IEnumerable<AdditionalText> files)
    {
        var texts = new Dictionary<string, string>();
        foreach (var file in files.Where(file => Path.GetExtension(file.Path) == ".txt"))
        {
            // No text has begun yet; lines before the first id find nothing under this key and are
            // passed over.
            string id = "";
            foreach (string line in file.GetText()!.Lines.Select(line => line.ToString()).Where(line => line.Length > 0 && line[0] != '#'))
            {
                // The '=' must not come first, and its position becomes the end of the id. The
                // text keeps its spaces and is joined without care, since only ids and places are
                // looked at here.
                if (!char.IsWhiteSpace(line[0]) && line.IndexOf('=') is > 0 and var end) texts[id = line[..end].TrimEnd()] = line[(end + 1)..];
                else if (texts.TryGetValue(id, out string? begun)) texts[id] = begun + line;
            }
        }
        return texts;
    }

    /// <summary>
    /// The message serves as the title too. These are warnings, so they stop a build only where
    /// warnings are treated as errors.
    /// </summary>
    private static DiagnosticDescriptor Rule(string id, string message) =>
        new(id, message, message, "Texts", DiagnosticSeverity.Warning, isEnabledByDefault: true);

    private sealed class Search(Dictionary<string, string> texts)
    {
        public void Register(CompilationStartAnalysisContext context)
        {
            context.RegisterOperationAction(CheckArgument, OperationKind.Argument);
            context.RegisterOperationAction(CheckAssignment, OperationKind.SimpleAssignment);
            context.RegisterOperationAction(CheckVariable, OperationKind.VariableDeclarator);
            context.RegisterOperationAction(CheckReturn, OperationKind.Return);
        }

        private void CheckArgument(OperationAnalysisContext context)
        {
            var argument = (IArgumentOperation)context.Operation;
            if (!IsTextId(argument.Parameter?.Name)) return;
            Check(context, argument.Value);
            // Places can be counted only where the id is a constant and goes straight into a call
            // of Localize.
            if (argument.Parent is IInvocationOperation { TargetMethod.Name: "Localize" } call && argument.Value.ConstantValue.Value is string id)
                CheckPlaces(context, call, id);
        }

        private void CheckAssignment(OperationAnalysisContext context)
        {
            var assignment = (ISimpleAssignmentOperation)context.Operation;
            // Covers fields and properties, also those set in an object initializer.
            if (assignment.Target is IMemberReferenceOperation { Member.Name: var name } && IsTextId(name)) Check(context, assignment.Value);
        }

        private void CheckVariable(OperationAnalysisContext context)
        {
            var variable = (IVariableDeclaratorOperation)context.Operation;
            // A variable declared without a value has nothing to check.
            if (variable.Initializer is { Value: var value } && IsTextId(variable.Symbol.Name)) Check(context, value);
        }

        private void CheckReturn(OperationAnalysisContext context)
        {
            // The getter of a property TextID is called "get_TextID", so it matches by its ending
            // as well. A return without a value is skipped.
            if (IsTextId(context.ContainingSymbol.Name) && context.Operation is IReturnOperation { ReturnedValue: { } value }) Check(context, value);
        }

        /// <summary>A choice may end in several ids. What is put together while the game runs is nobody's business here.</summary>
        private void Check(OperationAnalysisContext context, IOperation value)
        {
            // Constants come first, so a choice or conversion that the compiler has already worked
            // out is checked as one id. Other kinds are opened up until constants are reached, and
            // whatever fits no case passes silently.
            switch (value)
            {
                case { ConstantValue: { HasValue: true, Value: var constant } }:
                    // Null and the empty string count as no text and are not reported. The length
                    // check also lets IsThere look at the last character.
                    if (constant is string { Length: > 0 } id && !IsThere(id)) Report(context, value, Missing, id);
                    break;
                case IConditionalOperation choice:
                    Check(context, choice.WhenTrue);
                    if (choice.WhenFalse != null) Check(context, choice.WhenFalse);
                    break;
                case ISwitchExpressionOperation choice:
                    foreach (var arm in choice.Arms) Check(context, arm.Value);
                    break;
                // The id may be wrapped in a conversion, for instance to the type that the
                // parameter has.
                case IConversionOperation wrapped:
                    Check(context, wrapped.Operand);
                    break;
                case IArrayCreationOperation { Initializer: { } list }:
                    foreach (var part in list.ElementValues) Check(context, part);
                    break;
                case ICollectionExpressionOperation list:
                    foreach (var part in list.Elements) Check(context, part);
                    break;
            }
        }

        /// <summary>An id that ends in a line is the beginning of several.</summary>
        private bool IsThere(string id) =>
            texts.ContainsKey(id) || (id[^1] == '_' && texts.Keys.Any(text => text.StartsWith(id, StringComparison.Ordinal)));

        private void CheckPlaces(OperationAnalysisContext context, IInvocationOperation call, string id)
        {
            // Finds the values that the compiler gathers into the params array.
            var values = call.Arguments.FirstOrDefault(argument => argument.ArgumentKind == ArgumentKind.ParamArray)?.Value;
            // A missing text has already been reported by Check, or is only the beginning of
            // several ids.
            if (!texts.TryGetValue(id, out string? text)) return;
            // The number of values is known only if the array is built in the call itself;
            // otherwise nothing is claimed.
            if (values is not IArrayCreationOperation { Initializer.ElementValues.Length: var count }) return;
            // The highest number counts, not how many places there are: "%1 of %3" needs three
            // values, so two are reported. A text without places gives 0.
            int places = Place.Matches(text).Select(place => int.Parse(place.Groups[1].Value)).DefaultIfEmpty().Max();
            if (places > count) Report(context, call, Unfilled, id, places, count);
        }

        private static void Report(OperationAnalysisContext context, IOperation where, DiagnosticDescriptor rule, params object[] values) =>
            context.ReportDiagnostic(Diagnostic.Create(rule, where.Syntax.GetLocation(), values));

        /// <summary>
        /// The name is null where an argument belongs to no known parameter.
        /// </summary>
        private static bool IsTextId(string? name) => name != null && Name.IsMatch(name);
    }
}
