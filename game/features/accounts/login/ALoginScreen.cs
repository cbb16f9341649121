using VantorGames.Core.Content;
using VantorGames.HarnockAndZindle.Loca;

namespace VantorGames.HarnockAndZindle.View.Screens;

/// <summary>A screen on which the player writes a name for the current world, and hears while he writes whether the world knows it.</summary>
public abstract class ALoginScreen<T> : AHZScreen<T> where T : IScreenProperties
{
    private readonly NameCheck _check;
    private readonly WorldFlag _flag = new();
    private string _world = "";

    protected ALoginScreen() => _check = new NameCheck(UpdateUI);

    protected override IReadOnlyList<ContentIdentifier> PreloadList =>
        [ContentIdentifierHelper.GetIdentifier(BackgroundType.Registration, 0), ContentManager.IdentifierHelper(typeof(FlagSprites))];

    protected abstract Backdrop Background { get; }
    protected abstract Field NameField { get; }
    protected abstract WoodButton WorldButton { get; }

    /// <summary>As it is sent: nobody means the blanks at its ends.</summary>
    protected string WrittenName => NameField.Value.Trim();
    protected NameAnswer Answer => _check.AnswerFor(WrittenName);
    protected bool ServerNotAvailable => _check.ServerNotAvailable;

    /// <summary>Something has been written, or the world has answered.</summary>
    protected abstract void UpdateUI();

    protected override void RegisterEvents() => GameModel.Server.Register(OnServerChanged);
    protected override void UnregisterEvents() => GameModel.Server.Unregister(OnServerChanged);

    public override void OnOpenScreen()
    {
        Background.Picture.Sprite = ContentManager.GetContent<Sprite>(PreloadList[0]);
        if (_flag.Node.Parent == null) WorldButton.With(_flag.At(36, 20, 64, 48));
        // The help for a forgotten password looks for this.
        NameField.Node.Name = "name";
        NameField.Changed.RemoveAdded();
        NameField.Changed.Add(_ => OnNameChanged());
        NameField.EndedEdit.RemoveAdded();
        NameField.EndedEdit.Add(_ => OnNameEditEnded());
        _check.Forget();
        ShowWorld();
        OnNameChanged();
    }

    public override void OnRefocusScreen()
    {
        ShowWorld();
        UpdateUI();
    }

    public override void Frame()
    {
        _check.Update(WrittenName);
        base.Frame();
    }

    protected void OnNameEditEnded() => _check.CheckAccount(WrittenName);

    protected void TakeAnswer(string name, Response response) => _check.Take(name, response);

    protected virtual void OnWorldSelectClicked() =>
        new OpenDialogAction<NullScreenProperties>(ScreenType.WorldSelectDialog, NullScreenProperties.Properties).Execute();

    private void OnNameChanged()
    {
        _check.Wait();
        UpdateUI();
    }

    private void OnServerChanged()
    {
        if (_world == GameModel.Server.CurrentServerDomain) return;
        ShowWorld();
        _check.Forget();
        _check.CheckAccount(WrittenName);
        UpdateUI();
    }

    private void ShowWorld()
    {
        _world = GameModel.Server.CurrentServerDomain;
        WorldButton.Text!.Text = WorldSelectLocaHelper.GetLocalizedWorldName(_world);
        _flag.Show(_world);
        WorldButton.Interactable = WorldSelection.IsAllowed(GameModel);
    }
}
