using Client.Activities.Common.UITutorial;
using Client.Assets.Screens;
using Client.Layouts.Screens.Popups.GenericPopup;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.Common;

/// <summary>The message popup of the world.</summary>
public sealed class GenericPopupGame(Scope scope) : MessagePopup(scope)
{
    public override object PrefabKey => Popups.GenericPopup;

    /// <summary>Not used at present.</summary>
    public string OkText
    {
        get => Layout.OKButtonText.Text;
        set => Layout.OKButtonText.Text = value;
    }

    internal GenericPopupLayout Layout { get; private set; } = null!;

    public override void SetTexts(string title, string text)
    {
        Layout.HeaderSceneObject.Active = title != "";
        Layout.TitleText.Text = title;
        Layout.MessageText.Text = text;
    }

    /// <summary>Shows one of the layout's pictures to children who cannot read. If they hesitate, a hand points at the button.</summary>
    public void ExplainToChild(SceneObject picture)
    {
        picture.Active = true;
        SetDependant(new HesitationHand(Scope, isWaitingForChild: static () => true, PointAtButton));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new GenericPopupLayout(SceneObject);
        Layout.OKButton.Clicked += Delete;
    }

    private Transient PointAtButton(TutorialHand hand)
    {
        // The popup may lie above the container in which hands appear.
        GameCanvas.ParentToCanvas(hand.Transform, parentToMainContainer: false, worldPositionStays: true);
        return hand.Gesture2D(TutorialHand.GestureType.Tapping, Layout.OKButton.SceneObject);
    }
}
