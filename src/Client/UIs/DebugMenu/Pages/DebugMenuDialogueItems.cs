/*
 * Draws the controls that finish, restart or quit the running dialogue. DebugMenuItems shows them
 * only while DialogueIsRunning is true, and the three actions rely on that, since they use the
 * manager and its dialogue without null checks.
 */
using Client.Dialogue;

namespace Client.UIs.DebugMenu;

/// <summary>The debug page that replaces the menu while a dialogue runs.</summary>
public sealed class DebugMenuDialogueItems : DebugMenuBase
{
    private static DialogueManager Manager => DialogueManager.Instance!;

    public static bool DialogueIsRunning() => GameManager.PlayerIsInDialogue();

    public static void DrawDialogueMenu()
    {
        DrawButton("Complete Dialogue", CompleteDialogue);
        DrawButton("Restart Dialogue", RestartDialogue);
        DrawButton("Quit Dialogue", QuitDialogue);
    }

    public static void CompleteDialogue() => Manager.Dialogue!.ForceQuit(setFinished: true);

    public static void RestartDialogue()
    {
        // Taken before quitting, so that the restart does not depend on what the manager holds as
        // current afterwards.
        var dialogue = Manager.Current!;
        QuitDialogue();
        Manager.RunDialogue(dialogue);
    }

    public static void QuitDialogue() => Manager.Dialogue!.ForceQuit(setFinished: false);
}
