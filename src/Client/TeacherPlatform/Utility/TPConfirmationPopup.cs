using System;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.TPConfirmationPopup;
using Client.Localisation;
using Client.UIs;
using Client.UIs.DebugMenu;
using Tech.Engine;
using Tech.Flow;
using Prefabs = Client.Assets.Screens.TeacherPlatform.Common_.Prefabs;

namespace Client.TeacherPlatform.Utility;

/// <summary>A popup with a yes-or-no question. Its window grows with the text.</summary>
public sealed class TPConfirmationPopup(Scope scope) : BasePopup(scope)
{
    private const float MaxGrowth = 4;
    private const int MillisecondsUntilFont = 30;

    private static TPConfirmationPopup? _master;

    private readonly Automatable _automatable = new();
    private ResizablePopupProperty _resizable = null!;

    public override object PrefabKey => Prefabs.TPConfirmationPopup;

    public TPConfirmationPopupLayout Layout { get; private set; } = null!;

    /// <summary>Whether the popup itself dims the screen and blocks the input behind it.</summary>
    public bool BlockInput
    {
        get => Layout.BlockInput.Active;
        set => Layout.BlockInput.Active = value;
    }

    /// <summary>Creates and loads the master.</summary>
    /// <returns>A transient that ends when the master has loaded.</returns>
    public static Transient Initialize(Scope scope)
    {
        var master = new TPConfirmationPopup(scope);
        _master = master;
        // Otherwise the assets of its scope would stay in memory.
        master.Deleted += static deleted =>
        {
            if (_master == deleted)
                _master = null;
        };
        return scope.NewCoroutine(master.Load);
    }

    /// <summary>Shows a question. Button texts that are null are replaced by general ones.</summary>
    /// <returns>The popup, which is deleted when the teacher answers.</returns>
    public static TPConfirmationPopup ShowConfirmation(
        string? title, string body, string? confirmText, string? cancelText, Action<bool>? onConfirmed, bool shouldShowCancelButton = true)
    {
        var popup = _master!.Clone();
        if (TeacherPlatform.Instance?.PopupsContainer is { } container)
            popup.SetParent(container, worldPositionStays: false);
        else
            popup.SetCanvasAsParent();
        popup.DisplayPopup(title, body, confirmText, cancelText, isConfirmed => onConfirmed?.Invoke(isConfirmed), shouldShowCancelButton);
        return popup;
    }

    public void DisplayPopup(string? title, string body, string? confirmText, string? cancelText, Action<bool> confirm, bool shouldShowCancelButton)
    {
        Layout.TopPanel.Active = !string.IsNullOrEmpty(title);
        Layout.TitleText.Text = title ?? "";
        Layout.BodyText.Text = body;
        Layout.ConfirmButtonText.Text = string.IsNullOrEmpty(confirmText) ? Strings.Common.Confirm : confirmText;
        Layout.CancelButtonText.Text = string.IsNullOrEmpty(cancelText) ? Strings.Common.Cancel : cancelText;
        Layout.CancelButton.SceneObject.Active = shouldShowCancelButton;
        Layout.ConfirmButton.OnClick += () => Answer(true);
        Layout.CancelButton.OnClick += () => Answer(false);
        BlockInput = !TeacherPlatform.IsRunning;
        if (TeacherPlatform.IsRunning)
            Show();
        _resizable.Update(heightOnly: true);
        // The font for the language arrives later, and may need more lines.
        NewScheduleOnce(MillisecondsUntilFont, () => _resizable.Update(heightOnly: true));
        _automatable.RequiresAction(() => Answer(true));

        void Answer(bool isConfirmed)
        {
            if (IsDeleted)
                return;
            confirm(isConfirmed);
            Delete();
        }
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new TPConfirmationPopupLayout(SceneObject);
        _resizable = new ResizablePopupProperty(MaxGrowth, Layout.BodyRectTransform, Layout.WindowRect);
    }
}
