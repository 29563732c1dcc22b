using System;
using Client.Assets.Screens;
using Client.Layouts.Screens.Popups.ConfirmPopup;
using Client.Localisation;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.Common;

/// <summary>The popups that ask for confirmation, one for each design.</summary>
public static partial class ConfirmationPopup
{
    /// <summary>The confirmation popup of the world and of the parents' dashboard. It adds itself to the screen stack.</summary>
    public sealed class ConfirmationPopupGW(string title, string text, string? okText, string? cancelText, Action<bool>? onConfirmed)
        : GenericScreen<ConfirmationPopupGW.PopupPhysical>(doManagerCheck: false)
    {
        /// <summary>Opens a popup and returns the user's answer.</summary>
        public static Future<bool> Show(string title, string text, string? okText = null, string? cancelText = null)
        {
            var answer = new Future<bool>();
            _ = new ConfirmationPopupGW(title, text, okText ?? Strings.Common.Okay, cancelText ?? Strings.Common.Cancel, answer.SetValue);
            return answer;
        }

        protected override void PostLoad()
        {
            base.PostLoad();
            Physical.Fill(title, text, okText, cancelText, onConfirmed);
            PopupStyles.MoveToHighlights(Physical);
            ScreenManager.Overlay(this);
        }

        /// <summary>The popup's UI.</summary>
        public sealed class PopupPhysical(Scope scope) : Tech.Engine.PopupPhysical(scope)
        {
            public override object PrefabKey => Popups.ConfirmPopup;

            internal ConfirmPopupLayout Layout { get; private set; } = null!;

            internal void Fill(string title, string text, string? okText, string? cancelText, Action<bool>? onConfirmed)
            {
                Layout.HeaderSceneObject.Active = !string.IsNullOrEmpty(title);
                Layout.TitleText.Text = title ?? "";
                Layout.MessageText.Text = text;
                if (okText != null)
                    Layout.OKButtonText.Text = okText;
                if (cancelText != null)
                    Layout.CancelButtonText.Text = cancelText;
                Layout.OKButton.Clicked += () => Answer(true);
                Layout.CancelButton.Clicked += () => Answer(false);

                void Answer(bool isConfirmed)
                {
                    onConfirmed?.Invoke(isConfirmed);
                    Delete();
                }
            }

            protected override void PostInstantiate()
            {
                base.PostInstantiate();
                Layout = new ConfirmPopupLayout(SceneObject);
            }
        }
    }
}
