using System;
using Tech.Engine;

namespace Client.Screens.Common;

public static partial class ConfirmationPopup
{
    /// <summary>The base class of the confirmation popups that are screens. They put themselves on the screen stack, and close when the user answers.</summary>
    public abstract class ConfirmationScreen<T>(string title, string text, string? okText, string? cancelText, Action<bool>? onConfirmed)
        : GenericScreen<T>(doManagerCheck: false) where T : ConfirmationPhysical
    {
        protected override void PostLoad()
        {
            base.PostLoad();
            Physical.Fill(title, text, okText, cancelText, onConfirmed);
            PopupStyles.MoveToHighlights(Physical);
            ScreenManager.Overlay(this);
        }
    }
}
