using System.Collections;
using System.Collections.Generic;
using Client.Localisation;
using Client.TeacherPlatform.Utility;
using Client.TeacherPlatform.Utility.ClassSelection;

namespace Client.TeacherPlatform;

// Messages slide in one after another, and each stays until the teacher closes it.
public sealed partial class TeacherPlatform
{
    /// <summary>The messages that the teacher has not closed yet, starting with the one that is shown.</summary>
    private readonly List<(string Title, string Text)> _messages = [];

    public void DisplayNoClassAssignedReminder() => Notify(Strings.ClassSelect.Reminder, Strings.ClassSelect.NoClassAssigned);

    /// <summary>Shows the teacher that a request has failed.</summary>
    public void DisplayConnectionProblem(string text) => Notify(Strings.Connection.Error.State, text);

    private void Notify(string title, string text)
    {
        if (_messages.Contains((title, text)))
            return;
        _messages.Add((title, text));
        if (_messages.Count == 1)
            NewCoroutine(ShowMessages);
    }

    private IEnumerator ShowMessages()
    {
        while (_messages is [var (title, text), ..])
        {
            var panel = SlidingPanelManager.Create<NotificationSlidingPanel>(this, PanelSide.Top, autoShow: false);
            panel.SetText(title, text);
            while (!panel.IsDeleted)
            {
                // While the teacher chooses a class, the message waits, even if it was already shown.
                if (panel.Side == PanelSide.Unassigned && SlidingPanelManager.GetAssignee(PanelSide.Top) is not ClassSelectSlidingPanel)
                    panel.Show(PanelSide.Top);
                yield return null;
            }

            _messages.RemoveAt(0);
        }
    }
}
