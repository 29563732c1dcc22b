using System.Linq;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>What children's accounts are asked for.</summary>
internal static class WorldApi
{
    public static Reply? Answer(ServiceRequest request) => request.Pattern switch
    {
        "GET worlduser" => Reply.Of(User(request)),
        "GET Avatars/ClassmateAvatars" => request.Page(request.List("ClassmateAvatars")),
        "GET TrackedElement" => request.Page(request.List("TrackedElement")),
        "POST TrackedElement" => Reply.Of(Learn(request)),
        "GET StoryThreads" => Reply.Of(request.List("StoryThreads")),
        "POST StoryThreads" => Reply.Of(SharedApi.Put(request.List("StoryThreads"), request.Body!, "StoryThreadId", "StoryPointId")),
        "GET StickerbookEntries" => Reply.Of(request.List("StickerbookEntries")),
        "POST StickerbookEntries" => Reply.Of(SharedApi.Put(request.List("StickerbookEntries"), request.Body!, "Key")),
        "GET Outfits" => Reply.Of(request.List("Outfits")),
        "POST Outfits" => Own(request, (string?)request.Body!["OutfitKey"], owns: true),
        "DELETE Outfits" => Own(request, request.Query["outfitKey"], owns: false),
        "POST Avatars" => Reply.Of(Dress(request)),
        // The picture itself came as a form and was looked at on the way.
        "POST Avatars/image" => Reply.Of(true),
        "POST learningjourney" => Reply.Of(Complete(request)),
        _ => null,
    };

    private static JObject User(ServiceRequest request) => (JObject)request.Account.Data["world"]!["User"]!;

    /// <summary>Adds the one new answer to the earlier ones.</summary>
    private static JToken Learn(ServiceRequest request)
    {
        var answer = (JObject)request.Body!;
        var list = request.List("TrackedElement");
        var known = list.FirstOrDefault(
            element => JToken.DeepEquals(element["Key"], answer["Key"]) && JToken.DeepEquals(element["Category"], answer["Category"]));
        if (known == null)
        {
            list.Add(known = answer.DeepClone());
            return known;
        }

        known["LastMaintained"] = answer["LastMaintained"];
        ((JArray)known["Results"]!).Add(answer["Results"]!.Single());
        return known;
    }

    private static Reply Own(ServiceRequest request, string? key, bool owns)
    {
        if (string.IsNullOrEmpty(key))
            return Reply.Bad("Which outfit?");
        var list = request.List("Outfits");
        var known = list.FirstOrDefault(outfit => (string?)outfit == key);
        if (owns && known == null)
            list.Add(key);
        else if (!owns)
            known?.Remove();
        return Reply.Of(key);
    }

    private static JToken Dress(ServiceRequest request)
    {
        var avatar = request.Body!;
        avatar["AccountId"] = request.Account.Id;
        User(request)["Avatar"] = avatar;
        return avatar;
    }

    private static JToken Complete(ServiceRequest request)
    {
        var journey = request.Body!;
        journey["Completed"] = true;
        User(request)["LearningJourney"] = journey;
        return journey;
    }
}
