using System;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.TPConfirmationPopup;
using Client.Localisation;
using Client.UIs;
using Client.UIs.DebugMenu;
using Tech.Engine;
using Tech.Flow;
using Prefabs = Client.Assets.Screens.TeacherPlatform.Common_.Prefabs;

namespace Client.TeacherPlatform.Utility;

/// <summary>Asks the teacher for a yes or a no. Its window grows with the text.</summary>
public sealed class TPConfirmationPopup(Scope scope) : BasePopup(scope)
{
    private const float MostGrowth = 4;
    private const int MillisecondsToSettle = 30;

    private static TPConfirmationPopup? _master;

    private readonly Automatable _automatable = new();
    private ResizablePopupProperty _resizable = null!;

    public override object PrefabKey => Prefabs.TPConfirmationPopup;

    public TPConfirmationPopupLayout Layout { get; private set; } = null!;

    /// <summary>Whether the popup dims the screen by itself.</summary>
    public bool BlockInput
    {
        get => Layout.BlockInput.Active;
        set => Layout.BlockInput.Active = value;
    }

    /// <returns>The loading of the master.</returns>
    public static Transient Initialize(Scope scope) => scope.NewCoroutine((_master = new TPConfirmationPopup(scope)).Load);

    /// <summary>Labels that are left out are the usual ones.</summary>
    /// <returns>The popup, which ends with the answer.</returns>
    public static TPConfirmationPopup ShowConfirmation(
        string? title, string body, string? confirmText, string? cancelText, Action<bool>? onConfirmed, bool shouldShowCancelButton = true)
    {
        var popup = (TPConfirmationPopup)_master!.CloneInstantiate();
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
        NewScheduleOnce(MillisecondsToSettle, () => _resizable.Update(heightOnly: true));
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
        _resizable = new ResizablePopupProperty(MostGrowth, Layout.BodyRectTransform, Layout.WindowRect);
    }
}
