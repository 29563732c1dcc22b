using System;
using Client.Localisation;
using Client.ParentDashboard;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens.Common;

/// <summary>Opens popups with a message or a question, in the design of the part of the program that is open.</summary>
public static class GenericPopup
{
    /// <summary>The parts of the program whose design a popup can have.</summary>
    public enum PopupDesign
    {
        TeacherPlatform,
        ParentDashboard,
        GameWorld,
        SetupFlow,
    }

    /// <summary>The user's answer to a popup.</summary>
    public enum ResponseState
    {
        /// <summary>Not used at present.</summary>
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

    /// <summary>Shows a message.</summary>
    /// <param name="title">The title, or an empty string. The designs for parents and teachers never show it.</param>
    /// <param name="text">The message.</param>
    /// <param name="forcedDesign">The design, or null to use <see cref="DetectPopupDesign"/>.</param>
    /// <param name="forceOnTop">Whether the popup also covers the controls in front of the world.</param>
    /// <returns>A transient that ends when the popup is closed.</returns>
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

    /// <summary>Asks for confirmation. The default labels are "Confirm" and "Cancel".</summary>
    /// <returns>A transient that ends when the popup is closed.</returns>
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

    /// <summary>Asks for confirmation, always in the world's design. A popup that closes without an answer counts as cancelled.</summary>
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
        var screen = new GenericScreen<T>(isCommonUIScreen: forceOnTop, shouldShowLoadingIcon: false);
        screen.Instantiated += () =>
        {
            screen.Physical.SetTexts(title, text);
            place?.Invoke(screen.Physical);
        };
        return ScreenManager.Overlay(screen);
    }
}
