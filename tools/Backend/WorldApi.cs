/*
 * Looks up the answer to a request by its pattern, and reads or changes the account's stored data
 * in place. Words, outfits and the like are lists of the account, while the avatar and the
 * learning journey are members of its one user object, so "GET worlduser" returns them as well.
 * The posting methods need a body with the expected members, as they read it without testing for
 * null.
 */
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Answers the requests that only the children's edition sends.</summary>
internal static class WorldApi
{
    /// <summary>The members of each posted record, by its path.</summary>
    public static readonly Dictionary<string, string> Records = new()
    {
        ["TrackedElement"] = "Category Key EmbedPoints LastMaintained LearningJourney Results",
        ["StoryThreads"] = "StoryThreadId StoryPointId State",
        ["StickerbookEntries"] = "Key Progression Page PositionX PositionY PanelOrder",
        ["Outfits"] = "OutfitKey",
        ["Avatars"] = "AccountId Fullname Name Gender SelectedGender SkinValue EyeValue HairColor Hair Hat Top Bottom Shoes Extras",
        ["learningjourney"] = "InstanceIds ActivityDataSources CreatedAt Completed",
    };

    /// <summary>
    /// Returns null if no pattern here fits. A story record is identified by thread and point
    /// together, so one thread can have several points stored, but a sticker by its key alone.
    /// </summary>
    public static Reply? Answer(ServiceRequest request) => request.Pattern switch
    {
        "GET worlduser" => Reply.Of(User(request)),
        "GET Avatars/ClassmateAvatars" => request.Page(request.List("ClassmateAvatars")),
        "GET TrackedElement" => request.Page(request.List("TrackedElement")),
        "POST TrackedElement" => Reply.Of(AddAnswer(request)),
        "GET StoryThreads" => Reply.Of(request.List("StoryThreads")),
        "POST StoryThreads" => Reply.Of(SharedApi.Put(request.List("StoryThreads"), request.Body!, "StoryThreadId", "StoryPointId")),
        "GET StickerbookEntries" => Reply.Of(request.List("StickerbookEntries")),
        "POST StickerbookEntries" => Reply.Of(SharedApi.Put(request.List("StickerbookEntries"), request.Body!, "Key")),
        "GET Outfits" => Reply.Of(request.List("Outfits")),
        "POST Outfits" => SetOutfit(request, (string?)request.Body!["OutfitKey"], owned: true),
        "DELETE Outfits" => SetOutfit(request, request.Query["outfitKey"], owned: false),
        "POST Avatars" => Reply.Of(SaveAvatar(request)),
        // The picture is sent as a form, which has been checked already and is not stored.
        "POST Avatars/image" => Reply.Of(true),
        "POST learningjourney" => Reply.Of(CompleteJourney(request)),
        _ => null,
    };

    /// <summary>
    /// Returns the stored object itself, so that SaveAvatar and CompleteJourney can change the
    /// account through it.
    /// </summary>
    private static JObject User(ServiceRequest request) => (JObject)request.Account.Data[ServiceNames.World]!["User"]!;

    /// <summary>Appends the posted result to the earlier ones for the same word and learning category, or stores the first one.</summary>
    /// <remarks>The program sends an answer again if it got no reply. Such an answer is recognised by its time.</remarks>
    private static JToken AddAnswer(ServiceRequest request)
    {
        var answer = (JObject)request.Body!;
        var list = request.List("TrackedElement");
        var known = list.FirstOrDefault(
            element => JToken.DeepEquals(element["Key"], answer["Key"]) && JToken.DeepEquals(element["Category"], answer["Category"]));
        if (known == null)
        {
            // Times collects the time of each accepted answer, by which a repeated one is
            // recognised later.
            answer["Times"] = new JArray(answer["LastMaintained"]!);
            list.Add(answer);
            return answer;
        }

        // A word stored without Times gets its first entry from LastMaintained, so this must come
        // before that member is overwritten below.
        var times = (JArray)(known["Times"] ??= new JArray(known["LastMaintained"]!));
        // With Times [t1], an answer of time t2 gives [t1, t2] and one more result. If t2 is sent
        // again, nothing changes, and the reply is still the stored word.
        if (times.Any(time => JToken.DeepEquals(time, answer["LastMaintained"])))
            return known;
        // The answer must hold exactly one result, since Single throws for none or several.
        times.Add(answer["LastMaintained"]!);
        known["LastMaintained"] = answer["LastMaintained"];
        ((JArray)known["Results"]!).Add(answer["Results"]!.Single());
        return known;
    }

    /// <summary>
    /// Can be repeated with the same reply: adding an outfit twice stores it once, and removing one
    /// that is not there succeeds.
    /// </summary>
    private static Reply SetOutfit(ServiceRequest request, string? key, bool owned)
    {
        if (string.IsNullOrEmpty(key))
            return Reply.Bad("The request names no outfit.");
        var list = request.List("Outfits");
        var known = list.FirstOrDefault(outfit => (string?)outfit == key);
        if (owned && known == null)
            list.Add(key);
        else if (!owned)
            known?.Remove();
        return Reply.Of(key);
    }

    private static JToken SaveAvatar(ServiceRequest request)
    {
        var avatar = request.Body!;
        // The id of the signed-in account replaces any that was posted.
        avatar["AccountId"] = request.Account.Id;
        User(request)["Avatar"] = avatar;
        return avatar;
    }

    private static JToken CompleteJourney(ServiceRequest request)
    {
        var journey = request.Body!;
        // The journey is marked as completed whatever was posted, and takes the place of the
        // former one.
        journey["Completed"] = true;
        User(request)["LearningJourney"] = journey;
        return journey;
    }
}
