/*
 * Shows a message with one button inside a classroom activity. Show creates the popup under an
 * owner and starts its load as a coroutine of the popup; when loading ends it is instantiated, and
 * PostInstantiate fills in the texts and connects the button. A click runs the callback first and
 * deletes the popup afterwards.
 */
using System;
using Client.Activities;
using Client.Layouts.Activities.DigitalActivities.Common.Physicals.DigitalActivityConfirmation;
using Client.Localisation;
using Tech.Engine;

namespace Client.Screens.Common;

public static partial class ConfirmationPopup
{
    /// <summary>A message with one button in a classroom activity. It is not a screen, and is deleted with the activity. Not used at present.</summary>
    public sealed class ConfirmationPopupDA(Scope scope, string text, string okText, Action? onConfirmed) : Physical(scope)
    {
        public override object PrefabKey => Assets.Activities.DigitalActivities.Common.Physicals.DigitalActivityConfirmation;

        public override bool CanvasObject => true;

        public static ConfirmationPopupDA Show(string text, string? okText, Action? onConfirmed)
        {
            // The running activity takes precedence as owner. Without one the teacher platform's
            // instance is used, which must then exist.
            var owner = ActivityManager.Instance?.Current ?? (Scope)TeacherPlatform.TeacherPlatform.Instance!;
            var popup = new ConfirmationPopupDA(owner, text, okText ?? Strings.Common.Okay, onConfirmed);
            // Subscribed before the load starts, so that even a load that completes at once leads
            // to Instantiate.
            popup.Loaded += () => popup.Instantiate();
            popup.NewCoroutine(popup.Load);
            return popup;
        }

        protected override void PostInstantiate()
        {
            base.PostInstantiate();
            var layout = new DigitalActivityConfirmationLayout(SceneObject);
            layout.BodyText.Text = text;
            layout.ButtonText.Text = okText;
            layout.ConfirmButton.OnClick += () =>
            {
                onConfirmed?.Invoke();
                Delete();
            };
        }
    }
}
