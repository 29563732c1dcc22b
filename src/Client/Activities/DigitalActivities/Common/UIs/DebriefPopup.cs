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

    /// <summary>Removes the confetti and the stars, which would tell players who have lost that they did everything right.</summary>
    public void RemovePraise()
    {
        foreach (var praise in new[] { "Light", "Modal/Star1", "Modal/Star2", "Modal/Star3" })
            SceneObject.Require(praise).Active = false;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new DebriefPopupLayout(SceneObject);
        _layout.Button.OnClick += Delete;
    }
}
