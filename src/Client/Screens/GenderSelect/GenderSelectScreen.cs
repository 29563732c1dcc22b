using System.Linq;
using Tech.Engine;
using Tech.General;

namespace Client.Screens.GenderSelect;

/// <summary>Where a new child chooses its figure. The intro doesn't lead here yet.</summary>
public sealed class GenderSelectScreen : Screen
{
    public const int MaxNameLength = 12;

    /// <summary>Keeps only the letters from a to z, and no more of them than a name may have.</summary>
    public static string GetValidName(string src) => string.Concat(src.Where(StringUtility.IsLetter).Take(MaxNameLength));

    protected override void CreatePhysicals()
    {
    }
}
