using System;
using Client.Assets.Screens;
using Client.Layouts.Screens.Popups.ConfirmPopup;
using Client.Localisation;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.Common;

/// <summary>The confirmation popups of the world, of the classroom and of classroom activities.</summary>
public static partial class ConfirmationPopup
{
    /// <summary>The confirmation popup of the world and of the parents' dashboard.</summary>
    public sealed class ConfirmationPopupGW(string title, string text, string? okText, string? cancelText, Action<bool>? onConfirmed)
        : ConfirmationScreen<ConfirmationPopupGW.PopupPhysical>(title, text, okText, cancelText, onConfirmed)
    {
        /// <summary>Opens a popup and returns the user's answer. Not used at present.</summary>
        public static Future<bool> Show(string title, string text, string? okText = null, string? cancelText = null)
        {
            var answer = new Future<bool>();
            _ = new ConfirmationPopupGW(title, text, okText ?? Strings.Common.Okay, cancelText ?? Strings.Common.Cancel, answer.SetValue);
            return answer;
        }

        /// <summary>The popup's UI.</summary>
        public sealed class PopupPhysical(Scope scope) : ConfirmationPhysical(scope)
        {
            public override object PrefabKey => Popups.ConfirmPopup;

            internal ConfirmPopupLayout Layout { get; private set; } = null!;

            private protected override Parts PopupParts =>
                new(Layout.HeaderSceneObject, Layout.TitleText, Layout.MessageText, Layout.OKButtonText, Layout.CancelButtonText);

            protected override void PostInstantiate()
            {
                base.PostInstantiate();
                Layout = new ConfirmPopupLayout(SceneObject);
            }

            private protected override void ListenForAnswer(Action<bool> answered)
            {
                Layout.OKButton.Clicked += () => answered(true);
                Layout.CancelButton.Clicked += () => answered(false);
            }
        }
    }
}
