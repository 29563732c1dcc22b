using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Tech.General;
using MiscKey = Client.FMOD.Banks.World.sfx.World._Misc_;

namespace Client.FMOD;

/// <summary>Plays the dog's idle sound when an animation event names it, and ignores other names. No animation has such an event at present.</summary>
public sealed class AnimationEventFMODPlayer : ScriptComponent
{
    private const int DelayMs = 1000;

    private readonly Dictionary<string, FMODEvent> _events = [];
    private Scope? _scope;

    /// <summary>The full name of the enumeration whose members the animations name.</summary>
    public string FMODEventKeyRootFullName { get; set; } = "";

    /// <summary>Gives the scope to the players on an object, but not to those on its children. Without a scope a player stays silent.</summary>
    public static void AssignScope(SceneObject sceneObject, Scope scope)
    {
        foreach (var player in sceneObject.GetAll<AnimationEventFMODPlayer>())
            player._scope = scope;
    }

    /// <summary>Not used at present.</summary>
    /// <param name="text">The sound's name, optionally followed by a comma and a name for <see cref="SetFMODEventParam"/>.</param>
    public void PlayFMODEvent(string text)
    {
        var parts = text.Split(',');
        var keys = AssemblyUtil.ClassParse(typeof(FMODSoundBanks), FMODEventKeyRootFullName);
        if (keys == null || _scope == null || !EnumUtil.TryParse(keys, parts[0], out _))
            return;
        if (parts[0] != nameof(MiscKey.sfx_IW_dog_idle))
            return;
        var fmodEvent = new FMODEvent(
            MiscKey.sfx_IW_dog_idle, RuntimeInstance.Runtime, isOneShot: true, playOnLoad: false, fadeOutOnStop: true);
        _scope.NewScheduleOnce(DelayMs, () => fmodEvent.Play());
        if (parts.Length > 1)
            Remember(parts[1], fmodEvent);
    }

    /// <summary>Not used at present.</summary>
    /// <param name="text">The name given to the sound, followed by any number of "parameter=value" pairs, separated by commas.</param>
    public void SetFMODEventParam(string text)
    {
        var parts = text.Split(',');
        if (!_events.TryGetValue(parts[0], out var fmodEvent))
            return;
        foreach (var setting in parts.Skip(1))
        {
            var pair = setting.Split('=');
            if (pair.Length == 2 && float.TryParse(pair[1], NumberStyles.Float, CultureInfo.InvariantCulture, out var value))
                fmodEvent.SetFloat(pair[0], value);
            else
                Log.Error($"{FMODController.FMODLogPrefix}'{setting}' sets no parameter: {Name}");
        }
    }

    protected override void SwitchedOff() => DeleteEvents();

    protected override void Removed() => DeleteEvents();

    private void Remember(string name, FMODEvent fmodEvent)
    {
        _events[name] = fmodEvent;
        fmodEvent.Deleted += _ =>
        {
            if (_events.GetValueOrDefault(name) == fmodEvent)
                _events.Remove(name);
        };
    }

    private void DeleteEvents()
    {
        foreach (var fmodEvent in _events.Values.ToArray())
            fmodEvent.Delete();
    }
}
