using System.Collections;
using System.Numerics;
using Client.Account;
using Client.Areas;
using Client.EditorWorldData;
using Client.FMOD;
using Client.Stories;
using Client.UIs;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>The player's avatar, with the camera that follows it and the audio listener.</summary>
public sealed class Player : Student
{
    private Material _highlightMaterial = null!;
    private DragWalkParticles _particles = null!;
    private SceneObject? _outline;
    private PlayerListener? _listener;

    public Player(Scope scope) : base(scope, ActorNames.Player) => TappingCircle.Prepare();

    public static int CollisionLayer => (int)Layers.Player;

    /// <summary>The area into which the player was last moved.</summary>
    public AreaNames CurrentArea { get; private set; }

    public PlayerController Controller => (PlayerController)ActorController;

    /// <summary>The classmates' activity that the player has joined, or a reward that keeps the player from joining one. Null if there is neither.</summary>
    public Transient? WorldActivity { get; set; }

    private static IAvatarData Avatar => Pellora.WorldService!.Avatar;

    public override bool CanInteract() => false;

    public void HandleInput() => Controller?.HandleInput();

    public void MoveToArea(Area area)
    {
        CurrentArea = area.AreaName;
        Controller.MoveToArea(area);
    }

    public void MoveToTransform(Vector3 position, Quaternion rotation) => Controller.Warp(position, rotation);

    public void MoveToTransform(RuntimeObject record) => MoveToTransform(record.Transform);

    /// <summary>Adds the default hair, top, bottom and shoes to the account's outfit where they are missing, and loads the outfit's materials.</summary>
    public IEnumerator SyncOutfit()
    {
        Avatar.StudentData.FillEmptySlots();
        yield return Avatar.StudentData.Load(Scope);
    }

    public void SaveOutfits() => Avatar.Save(Data);

    public override void ApplyOutfits()
    {
        base.ApplyOutfits();
        // The outline shares the combined mesh, which has just been replaced.
        SetPlayerOutlineActive(_outline?.Active ?? true, reinitialiseHighlight: true);
    }

    public void SetFMODListenerEnabled(bool enabled)
    {
        if (enabled == (_listener != null))
            return;
        _listener?.Delete();
        _listener = null;
        if (!enabled)
            return;
        var listener = SetDependant(new PlayerListener(this, Scope));
        _listener = listener;
        listener.NewCoroutine(() => Listen(listener));
    }

    /// <summary>Shows or hides the outline that makes the player visible behind houses and trees.</summary>
    /// <param name="reinitialiseHighlight">Whether to recreate the outline, which is necessary after a change of clothes.</param>
    public void SetPlayerOutlineActive(bool active, bool reinitialiseHighlight = false)
    {
        if (reinitialiseHighlight || _outline == null)
            InitialisePlayerHighlight();
        _outline!.Active = active;
        Customizer.Hat?.SetOutlineActive(active);
    }

    /// <summary>Ends the <see cref="WorldActivity"/>, if there is one.</summary>
    /// <returns>Whether there was one.</returns>
    public bool DismissWorldActivity()
    {
        var activity = WorldActivity;
        WorldActivity = null;
        activity?.Delete();
        return activity != null;
    }

    protected override void CreateController() => ActorController = new PlayerController(this, SceneObject, _particles);

    protected override IEnumerator LoadInternal()
    {
        var outline = LoadAsync<Material>(Assets.Common.Materials.OutlineMat);
        _particles = SetDependant(new DragWalkParticles(Scope));
        yield return NewBarrier(outline, _particles.Load(), base.LoadInternal());
        _highlightMaterial = outline.Value;
    }

    protected override void PostInstantiate()
    {
        _particles.Instantiate();
        base.PostInstantiate();
        SceneObjectName = "Player";
        SetCollisionLayer(CollisionLayer);
        SetDependant(new GameCamera(Transform));
        SetFMODListenerEnabled(true);
        Data.HatWorn += () => Customizer.Hat?.SetOutlineActive(_outline?.Active ?? true);
        Data.CopyAndApply(Avatar.StudentData);
        MeshCombiner.Enable();
        InitialisePlayerHighlight();
    }

    private static IEnumerator Listen(PlayerListener listener)
    {
        yield return listener.Load();
        listener.Instantiate();
    }

    private void InitialisePlayerHighlight()
    {
        _outline?.Destroy();
        _outline = new SceneObject("Player Highlight");
        _outline.Transform.ResetLocalTransform(Transform);
        var body = MeshCombiner.FinalRenderer;
        var outline = _outline.Add<SkinnedMeshRenderer>();
        outline.SharedMesh = body.SharedMesh;
        outline.FineMeshBuilder = () => body.FineMesh;
        outline.Bones = body.Bones;
        outline.CastsShadow = false;
        for (var i = 0; i < body.SharedMaterials.Count; i++)
            outline.SharedMaterials.Add(_highlightMaterial);
    }
}
