using System.Numerics;
using GameEngine;

public sealed partial class Glidex
{
    /// <summary>The default values of tween arguments.</summary>
    public static class Defaults
    {
        public const float time = 1;
        public const float delay = 0;
        public const NamedValueColor namedColorValue = NamedValueColor._Color;
        public const LoopType loopType = LoopType.none;
        public const EaseType easeType = EaseType.easeOutExpo;
        public const bool isLocal = false;
        public const Space space = Space.Self;
        public const bool orientToPath = false;
        public const bool useRealTime = false;

        /// <summary>Not used at present.</summary>
        public const float lookSpeed = 3;

        /// <summary>The drawing order of a camera fade. Not used at present.</summary>
        public const int cameraFadeDepth = 999999;

        /// <summary>The distance that an object oriented to its path looks ahead, as a fraction of the path.</summary>
        public const float lookAhead = 0.05f;

        /// <summary>The factor that the update methods apply to their "time".</summary>
        public const float updateTimePercentage = 0.05f;

        /// <summary>The smoothing time in seconds of the update methods without "time".</summary>
        public const float updateTime = time * updateTimePercentage;

        public static readonly Vector3 up = Vector3.UnitY;

        /// <summary>Not used at present.</summary>
        public static readonly Color color = Color.White;
    }
}
