using Velmont.Wrenfold.API.Models.Shared;

namespace Velmont.Wrenfold.World.API.Models.Shared;

/// <summary>A number that is stored with an account, such as its coins or whether a tutorial has been seen.</summary>
public sealed class InGameFlag
{
    public InGameFlags Key { get; set; }

    public int Value { get; set; }
}
