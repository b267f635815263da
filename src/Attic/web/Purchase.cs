using System.Text.Json;
using System.Text.Json.Serialization;

namespace com.pexlo.android.storebilling;

public static class PurchaseStateCode
{
    public const int UNSPECIFIED = 0, PURCHASED = 1, PENDING = 2;
}

/// <summary>What a store answers when something goes wrong.</summary>
public static class ErrorCode
{
    public const int SERVICE_TIMEOUT = -3, FEATURE_NOT_SUPPORTED = -2, SERVICE_DISCONNECTED = -1, OK = 0, USER_CANCELED = 1, SERVICE_UNAVAILABLE = 2, BILLING_UNAVAILABLE = 3,
        ITEM_UNAVAILABLE = 4, DEVELOPER_ERROR = 5, ERROR = 6, ITEM_ALREADY_OWNED = 7, ITEM_NOT_OWNED = 8, NETWORK_ERROR = 12;
}

/// <summary>Something that a store sells.</summary>
public sealed record ProductDetails(string? productId, string? productType, string? name, string? title, string? description, string? formattedPrice,
    long priceAmountMicros, string? priceCurrencyCode)
{
    public static ProductDetails? FromJson(string jsonStr) => JsonSerializer.Deserialize<ProductDetails>(jsonStr);
}

/// <summary>Several things in one text.</summary>
public sealed record JsonArray<T>(T[]? items)
{
    public static T[] FromJson(string jsonString) => JsonSerializer.Deserialize<JsonArray<T>>(jsonString)?.items ?? [];
}

/// <summary>Something that was bought, as a store tells it.</summary>
public sealed class Purchase : IJsonOnDeserialized
{
    const int SentPending = 4;

    [JsonInclude] public int purchaseState, quantity;
    [JsonInclude] public string? obfuscatedAccountId, obfuscatedProfileId, developerPayload, orderId, packageName, purchaseToken, token;
    [JsonInclude] public bool acknowledged, autoRenewing;
    [JsonInclude] public List<string> productIds = [];
    [JsonInclude] public string? productId;

    /// <summary>What lies beyond is cut to fit.</summary>
    [JsonIgnore] public int purchaseTime { get; private set; }
    [JsonInclude, JsonPropertyName("purchaseTime")] long SentTime { set => purchaseTime = (int)Math.Clamp(value, int.MinValue, int.MaxValue); }

    public static Purchase? FromJson(string originalJson) => JsonSerializer.Deserialize<Purchase>(originalJson);
    public static Purchase[] FromJsonArray(string jsonArrayStr) => JsonArray<Purchase>.FromJson(jsonArrayStr);

    void IJsonOnDeserialized.OnDeserialized() => postAfterJsonParsing();

    /// <summary>Stores leave out what goes without saying, and name one thing in another place than several.</summary>
    public void postAfterJsonParsing()
    {
        if (quantity == 0) quantity = 1;
        purchaseState = purchaseState == SentPending ? PurchaseStateCode.PENDING : PurchaseStateCode.PURCHASED;
        if (!string.IsNullOrEmpty(productId)) productIds.Add(productId);
        productId = null;
        token ??= purchaseToken;
    }
}
