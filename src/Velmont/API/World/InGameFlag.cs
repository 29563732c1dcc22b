using Velmont.Wrenfold.API.Models.Shared;

namespace Velmont.Wrenfold.World.API.Models.Shared;

/// <summary>A small integer that is stored with an account.</summary>
public sealed class InGameFlag
{
    public InGameFlags Key { get; set; }

    public int Value { get; set; }
}
