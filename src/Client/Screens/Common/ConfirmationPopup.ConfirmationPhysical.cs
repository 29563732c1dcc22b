using System;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.Common;

public static partial class ConfirmationPopup
{
    /// <summary>The UI of a <see cref="ConfirmationScreen{T}"/>.</summary>
    public abstract class ConfirmationPhysical(Scope scope) : PopupPhysical(scope)
    {
        private protected abstract Parts PopupParts { get; }

        /// <summary>Sets the texts and the action. An empty title hides the header, and null labels keep the template's texts.</summary>
        internal void Fill(string title, string text, string? okText, string? cancelText, Action<bool>? onConfirmed)
        {
            var parts = PopupParts;
            parts.Header.Active = title != "";
            parts.Title.Text = title;
            parts.Message.Text = text;
            if (okText != null)
                parts.OkLabel.Text = okText;
            if (cancelText != null)
                parts.CancelLabel.Text = cancelText;
            ListenForAnswer(isConfirmed =>
            {
                onConfirmed?.Invoke(isConfirmed);
                Delete();
            });
        }

        /// <summary>Connects the two buttons.</summary>
        private protected abstract void ListenForAnswer(Action<bool> answered);

        private protected readonly record struct Parts(SceneObject Header, UiText Title, UiText Message, UiText OkLabel, UiText CancelLabel);
    }
}
