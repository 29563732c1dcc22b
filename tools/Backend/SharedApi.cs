/*
 * Answers a request by its pattern, from the lists stored in the account. Put works directly on
 * such a list, so a posted record changes the account's own data, and WorldApi uses it for its
 * records too. The other accepted posts get a fixed thank-you and leave the lists alone.
 */
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Answers the requests that both editions send.</summary>
internal static class SharedApi
{
    /// <summary>The members of each posted record, by its path.</summary>
    public static readonly Dictionary<string, string> Records = new()
    {
        ["InGameFlags"] = "Key Value",
        ["devices"] = "UniqueId Formfactor Model NameHash EnginePlatform OperatingSystem OperatingSystemVersion SystemMemory ProcessorCount "
            + "GraphicsDevice GraphicsAPI GraphicsMemory ScreenWidth ScreenHeight",
        ["voicesamples"] = "SampleId Path TargetSpeech SessionId IsCorrect Results Accuracy DeviceUniqueId",
        ["Analytics/IncrementDailyStatistic"] = "Key Amount",
        ["logs"] = "IsError Message StackTrace DeviceUniqueId BuildId UserId",
        ["marketing/SendLarkmoorEmail"] = "Email Language",
    };

    /// <summary>
    /// Returns null if no pattern here fits, which leaves the request to the caller.
    /// </summary>
    public static Reply? Answer(ServiceRequest request) => request.Pattern switch
    {
        "GET InGameFlags" => Reply.Of(request.List("InGameFlags")),
        "POST InGameFlags" => Reply.Of(Put(request.List("InGameFlags"), request.Body!, "Key")),
        "POST devices" or "POST voicesamples" or "POST Analytics/IncrementDailyStatistic" => Reply.Of("Thank you."),
        "POST Analytics/CreateAnalyticsEvent" => string.IsNullOrEmpty(request.Query["key"]) ? Reply.Bad("The query has no key.") : Reply.Of("Thank you."),
        _ => null,
    };

    /// <summary>Replaces the record with the same keys, or adds the record at the end.</summary>
    public static JToken Put(JArray list, JToken record, params string[] keys)
    {
        // Keys must agree in type and value, so 1 differs from "1", while a key that both records
        // lack counts as equal. Replacing keeps the position: posting B again to [A, B, C] gives
        // [A, new B, C].
        if (list.FirstOrDefault(known => keys.All(key => JToken.DeepEquals(known[key], record[key]))) is { } former)
            former.Replace(record);
        else
            list.Add(record);
        return record;
    }
}
