using System;
using System.Collections;
using System.Numerics;
using Client.Assets.World.Physicals.Actors_;
using Client.EditorWorldData;
using Client.NPCs;
using Client.Screens;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Physicals.Characters;

/// <summary>The base class of the animals and the robot, which have a tag with their name above them if <see cref="UseNameTag"/> is set.</summary>
public abstract class AnimalActor(Scope scope, ActorNames actorName) : Actor(scope, actorName)
{
    /// <summary>The duration of a crossfade, in seconds.</summary>
    public const float CrossfadeDuration = UsualCrossfadeSeconds;

    private NPCNameTag? _npcNameTag;
    private Sprite? _npcIcon;

    public abstract string RealName { get; }

    public virtual bool UseNameTag { get; init; } = true;

    /// <summary>The distance from which the animal can be heard, in metres. Not used at present.</summary>
    public virtual float SoundRange => 5;

    public override RuntimeObjectNpcHotspot GetDefaultLocation() => NPCConfigurationsFactory.CreateSingle(ActorName)?.Location ?? base.GetDefaultLocation();

    /// <summary>Creates the props that the animal holds in an animation. Not used at present.</summary>
    /// <exception cref="NotImplementedException">The animal has no props.</exception>
    public virtual Pair<Physical, Physical> CreateProps(Animation animation) => throw new NotImplementedException();

    /// <summary>Changes the texture of the animal. The default does nothing.</summary>
    public virtual void SetTexture(Texture texture)
    {
    }

    public IEnumerator LoadAndSetTexture(object textureAssetKey)
    {
        var texture = LoadAsync<Texture>(textureAssetKey);
        yield return texture;
        SetTexture(texture.Value);
    }

    /// <summary>Not used at present.</summary>
    public float GetDistanceFromPlayer() => Vector3.Distance(GameWorldRuntime.Player.Position, Position);

    /// <summary>Not used at present.</summary>
    public float GetSoundVolumeByDistanceFromPlayer() => 1 - Math.Clamp(GetDistanceFromPlayer() / SoundRange, 0, 1);

    protected override IEnumerator LoadInternal()
    {
        yield return base.LoadInternal();
        if (!UseNameTag)
            yield break;
        // Created and loaded here, because the animal may be instantiated as soon as it has loaded itself.
        _npcNameTag = SetDependant(new NPCNameTag(Scope));
        yield return _npcNameTag.Load();
        if (!Enum.TryParse<ActorIcons>(ActorName.ToString(), ignoreCase: true, out var key))
            yield break;
        var icon = LoadAsync<Sprite>(key);
        yield return icon;
        _npcIcon = icon.Value;
        ActorDialogueIcon ??= _npcIcon;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SceneObjectName = "npc_" + ActorName;
        if (_npcNameTag == null)
            return;
        _npcNameTag.Instantiate();
        _npcNameTag.SetParent(this, worldPositionStays: false);
        _npcNameTag.Initialise(this, RealName, _npcIcon);
    }
}
