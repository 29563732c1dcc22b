/*
 * Asks for the user's location twice and counts the requests: a good answer is kept, so one
 * suffices, while a failed or unreadable one yields "Unknown" and is requested again.
 */
using System.Linq;
using Client.Account;
using Xunit;

namespace Tests.Accounts;

public sealed class UserRegionTests : AccountTestBase
{
    [Theory]
    [InlineData(null, "UT", 1)]
    [InlineData("garbage", "", 2)]
    [InlineData("500", "", 2)]
    public void UserRegionRequestsTheLocationUntilItIsKnown(string? fault, string country, int requests)
    {
        if (fault != null)
            Backend.Faults.Add("GET place", fault);
        var place = Run(UserRegion.GetLocation());
        Assert.Equal(country, place.CountryCode);
        Assert.Equal(fault == null ? "Utopia" : "Unknown", place.Country);
        Run(UserRegion.GetLocation());
        // The count covers both calls above.
        Assert.Equal(requests, Backend.Requests.Count(static request => request.Address == "place"));
    }
}
