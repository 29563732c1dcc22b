using System.Collections;
using Tech.Flow;

namespace Client.Activities.Common;

/// <summary>Plays sequences of sounds that can be stopped at any time.</summary>
public static class StoppableSound
{
    /// <summary>Runs a routine that plays one clip after another. Deleting the returned coroutine also stops the current clip.</summary>
    public static Coroutine Start(Service owner, IEnumerator playing)
    {
        Transient? current = null;
        var sounds = owner.NewCoroutine(Forward);
        sounds.Deleted += _ => current?.Delete();
        return sounds;

        IEnumerator Forward()
        {
            while (playing.MoveNext())
            {
                current = playing.Current as Transient;
                yield return playing.Current;
            }
        }
    }
}
