using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Plays audio clips at positions in the world, without a component.</summary>
internal sealed class SoundPlayers
{
    /// <summary>The distance in metres up to which a clip has its full volume.</summary>
    private const float MinimumDistanceMetres = 3;

    /// <summary>The distance in metres from which a clip is silent.</summary>
    private const float MaximumDistanceMetres = 40;

    /// <summary>The event as which the mixer plays a clip.</summary>
    private static readonly LoadedEvent ClipEvent = new(new BankEvent { Bus = BusKind.Voice, HasSlot = true }, []);

    private readonly List<(SoundPlayhead Head, Vector3 Place)> _positionedSounds = [];

    /// <summary>Creates a playhead for a clip.</summary>
    public static SoundPlayhead NewHead() => new(ClipEvent, [], null);

    public void PlayAt(PlayableSound sound, Vector3 position)
    {
        var head = NewHead();
        _positionedSounds.Add((head, position));
        UpdateSpatialisation(head, position);
        SoundModule.Core.Send(new SoundCommand(SoundCommandKind.Start, head, Run: 1, Supplied: sound));
    }

    /// <summary>Updates the spatialisation of the playing clips. It runs once per frame.</summary>
    public void Update()
    {
        for (var i = _positionedSounds.Count - 1; i >= 0; i--)
        {
            var (head, position) = _positionedSounds[i];
            // Run changes from 0 to 1 when the mixer, which works on another thread, has started the clip.
            if (head.Run == 1 && !head.IsRunning)
                _positionedSounds.RemoveAt(i);
            else
                UpdateSpatialisation(head, position);
        }
    }

    public void Clear() => _positionedSounds.Clear();

    private static void UpdateSpatialisation(SoundPlayhead head, Vector3 position)
    {
        var earshot = SoundModule.Core.Listeners.Spatialise(position, MinimumDistanceMetres, MaximumDistanceMetres);
        head.Level = earshot.Level;
        head.Pan = earshot.Pan;
    }
}
