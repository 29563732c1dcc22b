namespace GameEngine;

/// <summary>Draws a ribbon where its object has just been.</summary>
public sealed class TrailDrawer : Drawer
{
    /// <summary>Seconds after which a piece of the trail has gone; 0: there is none.</summary>
    public float Time { get; set; } = 5;

    public float StartWidth { get; set; } = 1;

    public float EndWidth { get; set; }

    public Gradient Colors { get; set; } = new();

    /// <summary>Metres that the object moves before the trail gets another point.</summary>
    public float PointDistance { get; set; } = 0.1f;

    /// <summary>Whether new points are added; what is there goes on fading.</summary>
    public bool Emitting { get; set; } = true;

    public override Bounds Bounds => new(Transform.Position, Transform.Position);

    /// <summary>Forgets the trail, as after a jump to another place.</summary>
    public void Clear()
    {
    }
}
