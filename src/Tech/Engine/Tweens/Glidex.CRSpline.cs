using System;
using System.Numerics;

public sealed partial class Glidex
{
    /// <summary>A Catmull-Rom spline. The first and last points only set its end tangents.</summary>
    public sealed class CRSpline(params Vector3[] pts)
    {
        private const int StepsBetweenPoints = 20;

        public Vector3[] pts { get; } = pts;

        internal float Length
        {
            get
            {
                var length = 0f;
                var last = Interp(0);
                var steps = (pts.Length - 3) * StepsBetweenPoints;
                for (var i = 1; i <= steps; i++)
                {
                    var next = Interp((float)i / steps);
                    length += Vector3.Distance(last, next);
                    last = next;
                }

                return length;
            }
        }

        /// <summary>Returns the point at a time from 0 to 1, with equal time for each segment.</summary>
        public Vector3 Interp(float t)
        {
            var sections = pts.Length - 3;
            var section = Math.Min((int)MathF.Floor(t * sections), sections - 1);
            var u = t * sections - section;
            var a = pts[section];
            var b = pts[section + 1];
            var c = pts[section + 2];
            var d = pts[section + 3];
            return 0.5f * ((-a + 3 * b - 3 * c + d) * (u * u * u) + (2 * a - 5 * b + 4 * c - d) * (u * u) + (c - a) * u + 2 * b);
        }

        /// <summary>Creates a spline through all the points. If the first equals the last, it closes smoothly.</summary>
        internal static CRSpline Through(Vector3[] path) => path[0] == path[^1]
            ? new CRSpline([path[^2], .. path, path[1]])
            : new CRSpline([2 * path[0] - path[1], .. path, 2 * path[^1] - path[^2]]);
    }
}
