using Client.Layouts.Screens.Popups.ReadyPopup;
using Tech.Engine;
using Tech.Flow;
using Popups = Client.Assets.Screens.Popups;

namespace Client.Activities.Activities2D.Utility;

/// <summary>A popup with one button, with which the player confirms being ready. Not used at present.</summary>
public sealed class ConfirmReady : GenericScreen<ConfirmReady.ReadyButton>
{
    public ConfirmReady() : base(shouldShowLoadingIcon: false) => ScreenManager.Overlay(this);

    /// <summary>Shows the popup.</summary>
    /// <returns>A transient that ends when the button is pressed.</returns>
    public static Transient Show() => new ConfirmReady();

    public sealed class ReadyButton(Scope scope) : Physical(scope)
    {
        public override object PrefabKey => Popups.ReadyPopup;

        public override bool CanvasObject => true;

        protected override void PostInstantiate()
        {
            base.PostInstantiate();
            new ReadyPopupLayout(SceneObject).ReadyButton.Clicked += Delete;
        }
    }
}
