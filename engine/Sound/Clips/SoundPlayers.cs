using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>All components that play clips right now, and the clips that sound somewhere without one.</summary>
internal sealed class SoundPlayers
{
    /// <summary>The event through which clips are played: a supplied sound with no fixed length.</summary>
    private static readonly LoadedEvent Played = new(new BankEvent { Bus = BusKind.Voice, HasSlot = true }, []);

    private readonly List<(SoundPlayhead Head, Vector3 Place)> _placed = [];

    public const float MinimumDistance = 3;
    public const float MaximumDistance = 40;

    public static SoundPlayhead NewHead() => new(Played, [], null);

    public void PlayAt(PlayableSound sound, Vector3 place)
    {
        var head = NewHead();
        _placed.Add((head, place));
        Locate(head, place);
        SoundModule.Core.Send(new SoundCommand(SoundCommandKind.Start, head, 0, 1, sound));
    }

    /// <summary>Updates the positions of the playing sounds.</summary>
    public void Update()
    {
        for (var i = _placed.Count - 1; i >= 0; i--)
        {
            var (head, place) = _placed[i];
            if (head.Run == 1 && !head.IsRunning)
                _placed.RemoveAt(i);
            else
                Locate(head, place);
        }
    }

    public void Clear() => _placed.Clear();

    private static void Locate(SoundPlayhead head, Vector3 place)
    {
        var earshot = SoundModule.Core.Listeners.Spatialise(place, MinimumDistance, MaximumDistance);
        head.Level = earshot.Level;
        head.Pan = earshot.Pan;
    }
}
