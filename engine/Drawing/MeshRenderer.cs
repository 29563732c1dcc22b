namespace GameEngine;

/// <summary>Draws a mesh, or the <see cref="WorldText"/> on the same object.</summary>
public sealed class MeshRenderer : Renderer
{
    private Mesh? _own;
    private Bounds _bounds;
    private (long Pose, Mesh? Mesh, int Version) _boundsState = (-1, null, 0);

    /// <summary>The renderer's own copy of its mesh, created on first access.</summary>
    public Mesh? Mesh
    {
        get
        {
            if (SharedMesh != null && SharedMesh != _own)
                SharedMesh = _own = new Mesh(SharedMesh) { Name = SharedMesh.Name + " (Instance)" };
            return SharedMesh;
        }
        set => SharedMesh = _own = value;
    }

    /// <summary>The mesh, which other renderers may share.</summary>
    public Mesh? SharedMesh { get; set; }

    /// <summary>The text that is drawn in place of a mesh.</summary>
    internal WorldText? Text { get; set; }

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
            return _bounds = SharedMesh == null
                ? new Bounds(transform.Position, transform.Position)
                : SharedMesh.Bounds.Transformed(transform.ToWorld);
        }
    }

    internal override void Collect(DrawList list)
    {
        if (Text is { IsLive: true } && SharedMaterial.Exists())
            Text.AddTo(list, SharedMaterial, OrderIn(list, SharedMaterial));
        else if (SharedMesh.Exists())
            AddMesh(list, SharedMesh, Transform.ToWorld);
    }
}
