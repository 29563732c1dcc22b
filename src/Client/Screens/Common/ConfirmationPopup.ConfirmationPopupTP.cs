using System;
using Client.Assets.Screens.TeacherPlatform.Common_;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.TPConfirmationPopup;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.Common;

public static partial class ConfirmationPopup
{
    /// <summary>The confirmation popup of the classroom. It adds itself to the screen stack. Null labels keep the template's texts.</summary>
    public sealed class ConfirmationPopupTP(string title, string blurb, string? confirm, string? cancel, Action<bool>? onRespond)
        : GenericScreen<ConfirmationPopupTP.PopupPhysical>(doManagerCheck: false)
    {
        protected override void PostLoad()
        {
            base.PostLoad();
            Physical.Fill(title, blurb, confirm, cancel, onRespond);
            PopupStyles.MoveToHighlights(Physical);
            ScreenManager.Overlay(this);
        }

        /// <summary>The popup's UI.</summary>
        public sealed class PopupPhysical(Scope scope) : Tech.Engine.PopupPhysical(scope)
        {
            private TPConfirmationPopupLayout _layout = null!;

            public override object PrefabKey => Prefabs.TPConfirmationPopup;

            internal void Fill(string title, string blurb, string? confirm, string? cancel, Action<bool>? onRespond)
            {
                _layout.TopPanel.Active = !string.IsNullOrEmpty(title);
                _layout.TitleText.Text = title ?? "";
                _layout.BodyText.Text = blurb;
                _layout.BodyText.Alignment = UiAlignment.MiddleCentre;
                if (confirm != null)
                    _layout.ConfirmButtonText.Text = confirm;
                if (cancel != null)
                    _layout.CancelButtonText.Text = cancel;
                _layout.ConfirmButton.OnClick += () => Answer(true);
                _layout.CancelButton.OnClick += () => Answer(false);

                void Answer(bool isConfirmed)
                {
                    onRespond?.Invoke(isConfirmed);
                    Delete();
                }
            }

            protected override void PostInstantiate()
            {
                base.PostInstantiate();
                _layout = new TPConfirmationPopupLayout(SceneObject);
            }
        }
    }
}
