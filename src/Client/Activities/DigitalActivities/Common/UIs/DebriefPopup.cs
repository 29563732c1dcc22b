using Client.Layouts.Activities.DigitalActivities.Common.UIs.DebriefPopup;
using Tech.Engine;
using Templates = Client.Assets.Activities.DigitalActivities.Common.UIs;

namespace Client.Activities.DigitalActivities.Common.UIs;

/// <summary>The final popup of a game, with a message and a button. It closes when its button is pressed.</summary>
public sealed class DebriefPopup(Scope scope) : CanvasPiece(scope, Templates.DebriefPopup)
{
    private DebriefPopupLayout _layout = null!;

    public string Title
    {
        get => _layout.TitleText.Text;
        set => _layout.TitleText.Text = value;
    }

    public string Message
    {
        get => _layout.MessageText.Text;
        set => _layout.MessageText.Text = value;
    }

    public string ButtonText
    {
        get => _layout.ButtonText.Text;
        set => _layout.ButtonText.Text = value;
    }

    /// <summary>Removes confetti, stars and cheering friends, which would tell players who have lost that they did everything right.</summary>
    public void RemovePraise()
    {
        // The backdrop itself stays, because it covers the game.
        foreach (var decoration in SceneObject.Require("Light").Transform.Children)
            decoration.SceneObject.Active = false;
        foreach (var praise in new[] { "Star1", "Star2", "Star3", "Squirrel", "Kid" })
            SceneObject.Require("Modal/" + praise).Active = false;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new DebriefPopupLayout(SceneObject);
        _layout.Button.OnClick += Delete;
    }
}
