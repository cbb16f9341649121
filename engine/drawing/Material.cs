namespace VantorGames.Engine.Drawing;

/// <summary>How images are drawn: an effect with the values of its parameters. Several images may share one; a change shows on all.</summary>
public sealed class Material : Ingredient
{
    private static int _lastId;

    private readonly Vector4[] _values;
    private readonly Texture?[] _textures;

    public Material(string name, Effect? effect)
    {
        (Name, Effect) = (name, effect);
        _values = [.. Parameters.Select(parameter => parameter.Default)];
        _textures = new Texture?[_values.Length];
    }

    private Material(Material from)
    {
        (Name, Effect) = (from.Name, from.Effect);
        (_values, _textures) = ([.. from._values], [.. from._textures]);
    }

    /// <summary>Draws a picture as it is.</summary>
    public static Material Plain { get; } = new("plain", null);

    public string Name { get; }
    public Effect? Effect { get; }
    public int Id { get; } = Interlocked.Increment(ref _lastId);

    public Material Copy() => new(this);

    public bool Has(string name) => IndexOf(name) >= 0;

    /// <summary>Sets a parameter. Names that the effect does not have are passed over.</summary>
    public Material Set(string name, float value) => Set(name, new Vector4(value, 0, 0, 0));
    public Material Set(string name, SKColorF color) => Set(name, new Vector4(color.Red, color.Green, color.Blue, color.Alpha));

    public Material Set(string name, Vector4 value)
    {
        int at = IndexOf(name);
        if (at < 0 || _values[at] == value) return this;
        bool wasIdle = ChangesNothing;
        _values[at] = value;
        // A glint that rests outside its picture moves on without anything being drawn.
        if (!wasIdle || !ChangesNothing) Changed();
        return this;
    }

    public Material Set(string name, Texture? texture)
    {
        int at = IndexOf(name);
        if (at < 0 || _textures[at] == texture) return this;
        _textures[at] = texture;
        Changed();
        return this;
    }

    public float GetFloat(string name) => GetVector(name).X;
    public Vector4 GetVector(string name) => IndexOf(name) is >= 0 and int at ? _values[at] : default;
    public SKColorF GetColor(string name) => GetVector(name) is var color ? new(color.X, color.Y, color.Z, color.W) : default;

    internal SKBlendMode Blend => Effect?.Blend ?? SKBlendMode.SrcOver;

    /// <summary>With these values the effect leaves every picture as it is.</summary>
    internal bool ChangesNothing => Effect == null || Effect.IsIdle?.Invoke(this) == true;

    /// <summary>What it draws may change without a change of its values.</summary>
    internal bool MayMove => Effect?.IsMoving == true || Array.Exists(_textures, static texture => texture is { CanChange: true });

    /// <summary>A shader for an image of the given size whose own pixels come from another shader.</summary>
    internal SKShader? Shader(SKShader picture, SKSize size)
    {
        if (Effect?.Program is not { } program) return null;
        using var uniforms = new SKRuntimeEffectUniforms(program);
        using var children = new SKRuntimeEffectChildren(program);
        uniforms.Add("size", size);
        uniforms.Add("time", Effect.IsMoving ? (float)GameLoop.Current.Clock.GameTime : 0);
        children.Add("picture", picture);
        for (int i = 0; i < _values.Length; i++)
        {
            var parameter = Parameters[i];
            if (parameter.Size == 0) children.Add(parameter.Name, _textures[i] is { } texture ? Unit(texture.Await()) : null);
            else if (parameter.Size == 1) uniforms.Add(parameter.Name, _values[i].X);
            else uniforms.Add(parameter.Name, System.Runtime.InteropServices.MemoryMarshal.CreateSpan(ref _values[i].X, 4));
        }
        return program.ToShader(uniforms, children);
    }

    internal override bool CanChange => _values.Length > 0;

    internal override void ShowOn(Graphic graphic)
    {
        base.ShowOn(graphic);
        foreach (var texture in _textures) texture?.ShowOn(graphic);
        if (Effect?.IsMoving == true) graphic.Node.Redraw();
    }

    private Effect.Parameter[] Parameters => Effect?.Parameters ?? [];

    private static SKShader Unit(SKImage pixels) => pixels.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp,
        Image.Sampling, SKMatrix.CreateScale(1f / pixels.Width, 1f / pixels.Height));

    private int IndexOf(string name)
    {
        var parameters = Parameters;
        for (int i = 0; i < parameters.Length; i++)
            if (parameters[i].Name == name) return i;
        return -1;
    }
}
