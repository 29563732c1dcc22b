using Tech.Flow;

namespace Client.Screens.Common;

/// <summary>Shows a message or asks for a confirmation. It shows nothing yet, as if it were closed at once.</summary>
public static class GenericPopup
{
    public enum PopupDesign
    {
        TeacherPlatform,
        ParentDashboard,
        GameWorld,
        SetupFlow,
    }

    public static Transient Show(string title, string text, PopupDesign? forcedDesign = null, bool forceOnTop = false) =>
        Transient.DeletedTransient();
}
