using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>A group of targets for a camera to frame. A virtual camera that looks at the group moves the group's object to their centre.</summary>
public sealed class TargetGroup : Component
{
    public List<GroupTarget> Targets { get; } = [];

    public GroupCentre CentreMode { get; set; }

    /// <summary>The centre of the group in world space. An empty group has its object's position.</summary>
    public Vector3 Centre => CentreMode == GroupCentre.Box ? Box.Centre : Average;

    /// <summary>The bounding box of all targets.</summary>
    public Bounds Box
    {
        get
        {
            Bounds? box = null;
            foreach (var target in Targets)
            {
                if (!target.IsIncluded)
                    continue;
                var bounds = Bounds.FromCentre(target.Transform.Position, new Vector3(target.Radius * 2));
                box = box?.With(bounds) ?? bounds;
            }

            return box ?? new Bounds(Transform.Position, Transform.Position);
        }
    }

    private Vector3 Average
    {
        get
        {
            var sum = Vector3.Zero;
            var weight = 0f;
            foreach (var target in Targets)
            {
                if (!target.IsIncluded)
                    continue;
                sum += target.Transform.Position * target.Weight;
                weight += target.Weight;
            }

            return weight > 0 ? sum / weight : Transform.Position;
        }
    }
}
