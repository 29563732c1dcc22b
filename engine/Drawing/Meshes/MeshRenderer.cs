namespace GameEngine;

/// <summary>Draws a mesh, or the <see cref="WorldText"/> on the same object.</summary>
public sealed class MeshRenderer : Renderer
{
    private Mesh? _ownMesh;
    private Bounds _bounds;

    /// <summary>The state for which <see cref="_bounds"/> was calculated.</summary>
    private (long Pose, Mesh? Mesh, int Version) _boundsState = (-1, null, 0);

    /// <summary>The renderer's own mesh: the one that was assigned here, or else a copy of the shared one, created on first access.</summary>
    public Mesh? Mesh
    {
        get
        {
            if (SharedMesh != null && SharedMesh != _ownMesh)
            {
                _ownMesh = new Mesh(SharedMesh) { Name = SharedMesh.Name + " (Instance)" };
                SharedMesh = _ownMesh;
            }

            return SharedMesh;
        }
        set
        {
            _ownMesh = value;
            SharedMesh = value;
        }
    }

    /// <summary>The mesh, which other renderers may share.</summary>
    public Mesh? SharedMesh { get; set; }

    public override Bounds Bounds
    {
        get
        {
            if (Text.Exists())
                return Text.WorldBounds;
            var transform = Transform;
            var state = (transform.ChangeNumber, SharedMesh, SharedMesh?.Version ?? 0);
            if (state == _boundsState)
                return _bounds;
            _boundsState = state;
            _bounds = SharedMesh == null
                ? new Bounds(transform.Position, transform.Position)
                : SharedMesh.Bounds.Transformed(transform.ToWorld);
            return _bounds;
        }
    }

    /// <summary>The text that is drawn in place of a mesh.</summary>
    internal WorldText? Text { get; set; }

    internal override void Collect(DrawList list)
    {
        if (Text is { IsLive: true } && SharedMaterial.Exists())
            Text.AddTo(list, SharedMaterial, OrderIn(list, SharedMaterial));
        else if (SharedMesh.Exists())
            AddMesh(list, SharedMesh, Transform.ToWorld);
    }
}
