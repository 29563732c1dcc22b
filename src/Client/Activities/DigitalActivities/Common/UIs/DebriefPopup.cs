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

    /// <summary>Shows one encouraging friend. Confetti, stars and cheers would tell players who have lost that they did everything right.</summary>
    public void Encourage()
    {
        SceneObject.Require("Light/Confetti").Active = false;
        SceneObject.Require("Modal/Praise").Active = false;
        SceneObject.Require("Modal/Encouragement").Active = true;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new DebriefPopupLayout(SceneObject);
        _layout.Button.OnClick += Delete;
    }
}
