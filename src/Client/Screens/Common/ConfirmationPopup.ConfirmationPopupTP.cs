/*
 * Plugs the classroom prefab into the shared confirmation popup. After loading, the base screen
 * calls Fill on the physical, which writes the texts through PopupParts and connects the buttons
 * through ListenForAnswer. Both read the layout, so PostInstantiate has to run before Fill.
 */
using System;
using Client.Assets.Screens.TeacherPlatform.Common_;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.TPConfirmationPopup;
using Tech.Engine;

namespace Client.Screens.Common;

public static partial class ConfirmationPopup
{
    /// <summary>The confirmation popup of <see cref="GenericPopup"/> in the design of the classroom. Not used at present.</summary>
    public sealed class ConfirmationPopupTP(string title, string blurb, string? confirm, string? cancel, Action<bool>? onRespond)
        : ConfirmationScreen<ConfirmationPopupTP.PopupPhysical>(title, blurb, confirm, cancel, onRespond)
    {
        /// <summary>The popup's UI.</summary>
        public sealed class PopupPhysical(Scope scope) : ConfirmationPhysical(scope)
        {
            private TPConfirmationPopupLayout _layout = null!;

            public override object PrefabKey => Prefabs.TPConfirmationPopup;

            /// <summary>
            /// Built anew on each read from the current layout. TopPanel takes the place of the
            /// header, so Fill hides it when the title is empty.
            /// </summary>
            private protected override Parts PopupParts =>
                new(_layout.TopPanel, _layout.TitleText, _layout.BodyText, _layout.ConfirmButtonText, _layout.CancelButtonText);

            protected override void PostInstantiate()
            {
                base.PostInstantiate();
                _layout = new TPConfirmationPopupLayout(SceneObject);
            }

            /// <summary>
            /// The handler passed by Fill reports the answer and then deletes the popup.
            /// </summary>
            private protected override void ListenForAnswer(Action<bool> answered)
            {
                _layout.ConfirmButton.OnClick += () => answered(true);
                _layout.CancelButton.OnClick += () => answered(false);
            }
        }
    }
}
