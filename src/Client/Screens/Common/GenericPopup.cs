using System;
using Client.Localisation;
using Client.ParentDashboard;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.Common;

/// <summary>Shows a message or asks for a confirmation, in the design of the place where the user is.</summary>
public static class GenericPopup
{
    public enum PopupDesign
    {
        TeacherPlatform,
        ParentDashboard,
        GameWorld,
        SetupFlow,
    }

    public enum ResponseState
    {
        DidNotResponse,
        Confirmed,
        Canceled,
    }

    public static PopupDesign DetectPopupDesign()
    {
        if (ScreenManager.CurrentIs<SetupFlow.SetupFlow>())
            return PopupDesign.SetupFlow;
        if (TeacherPlatform.TeacherPlatform.Instance?.HighlightsContainer != null)
            return PopupDesign.TeacherPlatform;
        return ScreenManager.Owns<GenericScreen<ParentDashboardScreen>>() ? PopupDesign.ParentDashboard : PopupDesign.GameWorld;
    }

    /// <param name="title">Empty for none; the designs of parents and teachers show none anyway.</param>
    /// <param name="text">The message.</param>
    /// <param name="forcedDesign">Null for that of the place where the user is.</param>
    /// <param name="forceOnTop">Whether the popup covers the controls around the world too.</param>
    /// <returns>What ends when the popup is closed.</returns>
    public static Transient Show(string title, string text, PopupDesign? forcedDesign = null, bool forceOnTop = false)
    {
        var design = forcedDesign ?? DetectPopupDesign();
        return design switch
        {
            PopupDesign.GameWorld => Show<GenericPopupGame>(title, text, forceOnTop),
            PopupDesign.SetupFlow => Show<GenericSetupFlowPopup>(title, text, forceOnTop),
            PopupDesign.ParentDashboard => Show<GenericPopupParentDashboard>(title, text, forceOnTop),
            PopupDesign.TeacherPlatform => Show<GenericPopupTeacherPlatform>(title, text, forceOnTop: false, PopupStyles.MoveToHighlights),
            _ => throw new ArgumentException("Unsupported popup design: " + design),
        };
    }

    /// <summary>Asks for a yes or a no. Labels that are left out say "Confirm" and "Cancel".</summary>
    /// <returns>What ends when the popup is closed.</returns>
    public static Transient Confirm(
        string title,
        string text,
        string? confirmButtonLabel = null,
        string? cancelButtonLabel = null,
        Action<bool>? responded = null,
        Action? confirmed = null,
        Action? cancelled = null,
        PopupDesign? forcedDesign = null)
    {
        var design = forcedDesign ?? DetectPopupDesign();
        confirmButtonLabel ??= Strings.Common.Confirm;
        cancelButtonLabel ??= Strings.Common.Cancel;
        return design switch
        {
            PopupDesign.TeacherPlatform =>
                new ConfirmationPopup.ConfirmationPopupTP(title, text, confirmButtonLabel, cancelButtonLabel, Answer),
            PopupDesign.ParentDashboard or PopupDesign.GameWorld =>
                new ConfirmationPopup.ConfirmationPopupGW(title, text, confirmButtonLabel, cancelButtonLabel, Answer),
            _ => throw new ArgumentException("Unsupported confirm popup design: " + design),
        };

        void Answer(bool isConfirmed)
        {
            responded?.Invoke(isConfirmed);
            (isConfirmed ? confirmed : cancelled)?.Invoke();
        }
    }

    /// <summary>Asks in the world's design, wherever the user is. A popup that disappears without an answer counts as cancelled.</summary>
    public static Future<ResponseState> ConfirmAsFuture(
        string title, string text, string? confirmButtonLabel = null, string? cancelButtonLabel = null)
    {
        var response = new Future<ResponseState>();
        var popup = new ConfirmationPopup.ConfirmationPopupGW(
            title, text, confirmButtonLabel ?? Strings.Common.Confirm, cancelButtonLabel ?? Strings.Common.Cancel,
            isConfirmed => response.SetValue(isConfirmed ? ResponseState.Confirmed : ResponseState.Canceled));
        popup.Deleted += _ =>
        {
            if (!response.Available)
                response.SetValue(ResponseState.Canceled);
        };
        return response;
    }

    private static GenericScreen<T> Show<T>(string title, string text, bool forceOnTop, Action<Physical>? place = null) where T : MessagePopup
    {
        var screen = new GenericScreen<T>(shouldShowLoadingIcon: false);
        screen.Instantiated += () =>
        {
            screen.Physical.SetTexts(title, text);
            place?.Invoke(screen.Physical);
            if (forceOnTop)
                GameCanvas.ParentToCanvas(screen.Physical.Transform, parentToMainContainer: false, worldPositionStays: true);
        };
        return ScreenManager.Overlay(screen);
    }
}
