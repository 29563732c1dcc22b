namespace WrenfoldTools.Models;

/// <summary>The geometric kind of a <see cref="Shape"/>. Model files use these names.</summary>
internal enum ShapeKind
{
    /// <summary>A sphere, or an ellipsoid if it is stretched.</summary>
    Ball,

    /// <summary>A capsule, which tapers if its ends have different radii.</summary>
    Limb,

    /// <summary>An upright cylinder with rounded edges.</summary>
    Drum,

    /// <summary>A box with rounded edges.</summary>
    Block,

    /// <summary>A torus that lies flat.</summary>
    Ring,

    /// <summary>A flat strip with round ends, for paths.</summary>
    Way,
}
