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
    protected string NameInputText => NameField.Value.Trim();
    protected NameAnswer Answer => _check.AnswerFor(NameInputText);
    /// <summary>The world knows a hero of the name that stands in the field.</summary>
    protected bool NameExists => Answer == NameAnswer.Taken;
    /// <summary>The world allows nobody the name that stands in the field.</summary>
    protected bool NameNotAvailable => Answer == NameAnswer.Refused;
    protected bool ServerNotAvailable => _check.ServerNotAvailable;

    private string WorldText
    {
        set
        {
            WorldButton.Text!.Text = value;
            WorldButton.Interactable = WorldSelectScreen.AllowWorldSelect;
            _flag.Show(_world);
        }
    }

    /// <summary>Something has been written, or the world has answered.</summary>
    protected abstract void UpdateUI();

    protected override void RegisterEvents() => Listen(GameModel.Server, OnServerChanged);
    protected override void UnregisterEvents() { }

    public override void OnOpenScreen()
    {
        Background.Picture.Sprite = ContentManager.GetContent<Sprite>(PreloadList[0]);
        if (_flag.Node.Parent == null) WorldButton.With(_flag.At(40, 24, 64, 48));
        // The help for a forgotten password looks for this.
        NameField.Node.Name = "name";
        NameField.Changed.RemoveAdded();
        NameField.Changed.Add(_ => OnNameEditChanged());
        NameField.EndedEdit.RemoveAdded();
        NameField.EndedEdit.Add(_ => OnNameEditEnded());
        UpdateWorld();
        UpdateUI();
    }

    public override void OnRefocusScreen()
    {
        // No button may move under the pointer while the world is being asked.
        if (NameInputText.Length > 0) _check.CheckAnew(NameInputText);
        else UpdateWorld();
        UpdateUI();
    }

    public override void Frame()
    {
        _check.Update(NameInputText);
        base.Frame();
    }

    protected void OnNameEditEnded() => _check.CheckAccount(NameInputText);

    protected void TakeAnswer(string name, Response response) => _check.OnAccountCheckResponse(name, response);

    protected virtual void OnWorldSelectClicked() =>
        new OpenDialogAction<NullScreenProperties>(ScreenType.WorldSelectDialog, NullScreenProperties.Properties).Execute();

    private void OnNameEditChanged()
    {
        _check.Wait();
        UpdateUI();
    }

    private void OnServerChanged()
    {
        if (_world == GameModel.Server.CurrentServerDomain) return;
        UpdateWorld();
        _check.CheckAccount(NameInputText);
        UpdateUI();
    }

    /// <summary>Shows the current world, and asks it about the name again after a pause.</summary>
    private void UpdateWorld()
    {
        _world = GameModel.Server.CurrentServerDomain;
        WorldText = WorldSelectLocaHelper.GetLocalizedWorldName(_world);
        _check.ResetNameCheckState();
        _check.Wait();
    }
}
