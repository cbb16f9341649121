namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A row of a ranking. Until its entry is known it shows the rank and dots.</summary>
public abstract partial class ARankView<T> : Row where T : class, IRankItem
{
    private const string Unknown = "...";
    private const float Faded = 0.5f, Quiet = 0.78f;

    public long Rank
    {
        get;
        set => _rank.Text = (field = value).ToNumberString();
    }

    protected static GameModel GameModel => GameModelManager.CurrentGameModel;
    protected static Ranking Ranking => GameModel.Ranking;

    public abstract void SetData(T entry);

    public virtual void SetLoading() => Write(Unknown, Unknown, Unknown, Unknown, DefaultColor.WithAlpha(Faded));

    /// <summary>A hero, or something that belongs to one, with his guild below the name.</summary>
    protected void WritePlayer(string name, string guild, string number, long honor, bool hasAttacked)
    {
        var own = GameModel.Players.Own;
        bool hasGuild = guild.Length > 0;
        var color = name == own.Name ? OwnColor
            : hasAttacked ? HasAttackedColor
            : hasGuild && guild == own.GuildName ? OwnGuildColor
            : DefaultColor;
        Write(name, hasGuild ? guild : LocaProvider.Localize("lists_no_guild"), number, honor.ToNumberString(), color);
        if (!hasGuild) _detail.Color = color.WithAlpha(Faded);
    }

    /// <param name="detail">Stands below the name: the guild, its leader, or the world.</param>
    protected void Write(string name, string detail, string number, string honor, SKColorF color)
    {
        (_name.Text, _detail.Text, _number.Text, _honor.Text) = (name, detail, number, honor);
        _rank.Color = _name.Color = _number.Color = _honor.Color = color;
        _detail.Color = color.WithAlpha(color.Alpha * Quiet);
        PlaceColumns();
    }

    protected static bool IsThisWorld(string domain) => domain == GameModel.Server.CurrentServerDomain;
}
