/*
 * Requests the avatars in a coroutine and wraps each one for the game, so ClassmatesData is
 * complete only after Initialise has run to its end.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.GameData.Common;
using Tech.Pellora;
using Velmont.Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Account;

/// <summary>Loads the player's classmates from the backend, as a single page.</summary>
public sealed class ClassMatesStore(SecuredHttpClient client) : IClassMatesStore
{
    public List<ClassMatesData.ClassMateData> ClassmatesData { get; private set; } = [];

    public IEnumerator Initialise()
    {
        // A new list keeps a repeated run from adding classmates twice.
        ClassmatesData = [];
        var query = new ParameterBuilder().AsPaged(0, int.MaxValue).BuildParams();
        var reply = client.Get<PagedListWrapper<Avatar>>("Avatars/ClassmateAvatars", query).AsFuture();
        yield return reply;
        // Without a page in the reply, the list stays empty.
        if (reply.HasPage(out var avatars, out _))
            ClassmatesData.AddRange(avatars.Select(static avatar => new ClassMatesData.ClassMateData(avatar)));
    }
}
