using Client.Activities.Activities2D;
using Client.Assets.Screens;
using Client.Layouts.Screens.AvatarCustomisation.GenderSelect;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.GenderSelect;

/// <summary>The UI of <see cref="GenderSelectScreen"/>: a toggle for each gender, and a card with a field for the name and the OK button.</summary>
public sealed class GenderSelectInterface(Scope scope) : Physical(scope)
{
    public override object PrefabKey => AvatarCustomisation.GenderSelect;

    public override bool CanvasObject => true;

    public GenderSelectLayout Layout { get; private set; } = null!;

    public UiInputField NameInputField => Layout.NameInputField;

    public UiToggle MaleToggle => Layout.ButtonMaleToggle;

    public UiToggle FemaleToggle => Layout.ButtonFemaleToggle;

    public UiButton OkayButton => Layout.ButtonOkay;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new GenderSelectLayout(SceneObject);
        Layout.LogoImage.Sprite = Branding.VerticalBlackBg;
        Flourish.Arrive(SceneObject.Require("Background"));
    }
}
