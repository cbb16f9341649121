using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using VantorGames.Engine.Content;

namespace VantorGames.Art.Assets;

/// <summary>
/// Fills objects whose members are pictures. A member gets the asset that bears its name in small letters ("dayBackground" the asset
/// "day_background"), a list all assets below that name ("flag1/0", "flag1/1"), and an object is filled in the same way below its name.
/// A list that is called nothing but "sprites" gets all there is.
/// </summary>
/// <param name="spriteOf">Is told besides whether the picture waits until it is seen.</param>
internal sealed class PictureSets(Func<string, string, bool, Sprite> spriteOf, Func<string, IReadOnlyCollection<string>> assetsOf)
{
    private const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public static bool CanFill(Type type) =>
        type is { IsClass: true, IsAbstract: false } && type != typeof(string) && !typeof(IEnumerable).IsAssignableFrom(type)
        && FieldsOf(type).Any(field =>
            field.FieldType == typeof(Sprite) || ElementOf(field.FieldType) is { } element && (element == typeof(Sprite) || CanFill(element)));

    public object Fill(Type type, string bundle, string prefix = "", bool isLater = false)
    {
        object set = Create(type);
        isLater |= type.IsDefined(typeof(PaintedWhenSeenAttribute));
        foreach (var field in FieldsOf(type))
            if (ValueOf(field, bundle, prefix + NameOf(field), isLater || field.IsDefined(typeof(PaintedWhenSeenAttribute))) is { } value)
                field.SetValue(set, value);
        return set;
    }

    private static object Create(Type type)
    {
        var constructor = type.GetConstructors().MinBy(constructor => constructor.GetParameters().Length)
            ?? throw new MissingMethodException(type.FullName, ".ctor");
        return constructor.Invoke([.. constructor.GetParameters()
            .Select(parameter => parameter.ParameterType.IsValueType ? Activator.CreateInstance(parameter.ParameterType) : null)]);
    }

    private object? ValueOf(FieldInfo field, string bundle, string name, bool isLater)
    {
        var type = field.FieldType;
        if (type == typeof(Sprite))
            return spriteOf(bundle, name, isLater);
        if (ElementOf(type) is not { } element)
            return CanFill(type) ? Fill(type, bundle, name + "/", isLater) : null;
        string[] parts = PartsOf(bundle, name.Length == 0 || name.EndsWith('/') ? name : name + "/");
        if (element == typeof(Sprite))
            return ListOf(type, element, parts.Select(asset => spriteOf(bundle, asset, isLater)));
        if (CanFill(element))
            return ListOf(type, element, parts.Select(part => part[..(part.IndexOf('/', name.Length + 1) + 1)]).Distinct()
                .Select(part => Fill(element, bundle, part, isLater)));
        // Names beside the pictures, as any type that is written as a text.
        return element.GetConstructor([typeof(string)]) is { } fromText
            ? ListOf(type, element, assetsOf(bundle).Select(asset => fromText.Invoke([asset])))
            : null;
    }

    private string[] PartsOf(string bundle, string prefix) =>
    [
        .. assetsOf(bundle).Where(asset => asset.StartsWith(prefix, StringComparison.Ordinal))
    ];

    private static IList ListOf(Type type, Type element, IEnumerable<object> items)
    {
        object[] all = [.. items];
        var array = Array.CreateInstance(element, all.Length);
        Array.Copy(all, array, all.Length);
        return type.IsAssignableFrom(array.GetType()) ? array : (IList)Activator.CreateInstance(type, array)!;
    }

    private static Type? ElementOf(Type type) =>
        type.IsArray ? type.GetElementType()
            : type.IsGenericType && typeof(IEnumerable).IsAssignableFrom(type) && type.GetGenericArguments() is [var element] ? element : null;

    private static IEnumerable<FieldInfo> FieldsOf(Type? type)
    {
        for (; type != null && type != typeof(object); type = type.BaseType)
            foreach (var field in type.GetFields(Members))
                yield return field;
    }

    /// <summary>The member that a field belongs to; that it is a sprite goes without saying.</summary>
    private static string NameOf(FieldInfo field)
    {
        string name = field.IsDefined(typeof(CompilerGeneratedAttribute)) && field.Name.IndexOf('>') is > 1 and var end
            ? field.Name[1..end]
            : field.Name;
        return string.Join('_', Words.Of(name).Where(word => word is not ("sprite" or "sprites" or "frames")));
    }
}
