using System.Collections.Generic;
using Client.Assets.World.Physicals.Actors_.Player_.OutfitTextures.Hair;
using Client.Physicals;
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.Shared.Account;

namespace Client.Activities.Songs.Shows.OldMac;

/// <summary>The hair styles that fit under the hats of the farm show. Not used at present.</summary>
public static class KidHairsForHats
{
    private static readonly List<object> GirlHairs = [Hair02.Parting, Hair03.Bangs, Hair12.Long];
    private static readonly List<object> BoyHairs = [Hair08.Bowl, Hair09.Shaved];

    public static object RandomBoyHair => Rand.RandomItem(BoyHairs);

    public static object RandomGirlHair => Rand.RandomItem(GirlHairs);

    /// <summary>Whether a hair style fits, whatever gender it is meant for.</summary>
    public static bool IsHairOkay(object? hair) => hair != null && (GirlHairs.Contains(hair) || BoyHairs.Contains(hair));

    /// <summary>Creates a classmate without a name who can wear a hat.</summary>
    internal static StudentBot CreateKid(Scope scope, Gender? gender = null)
    {
        var kid = new StudentBot(scope, name: null, gender);
        // A random outfit may come with a hat of its own.
        kid.Data.Hat = null;
        if (!IsHairOkay(kid.Data.Hair))
            kid.Data.Hair = kid.Data.Gender == Gender.Boy ? RandomBoyHair : RandomGirlHair;
        return kid;
    }
}
