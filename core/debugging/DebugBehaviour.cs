using System.Reflection;

namespace VantorGames.Core.Debugging;

/// <summary>A view that lists the members of other objects.</summary>
public abstract class DebugBehaviour : Component
{
    /// <summary>Which members it shows.</summary>
    protected BindingFlags Flags { get; set; } = BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly;
}
